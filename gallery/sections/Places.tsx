/*
 * Shows LocationSelect with and without geolocation; both copies share one place, so choosing in
 * either updates the two.
 */
import { useState } from "react";
import { LocationSelect } from "../../features/catalog/user-position/LocationSelect";
import { Specimen } from "../Specimen";

const options = ["Lyon", "Marseille", "Paris"].map((label) => ({ label, value: label }));

const Places = () => {
  const [place, setPlace] = useState<string>();
  const [radius, setRadius] = useState<number>();
  // Choosing a place also drops the radius, so a search around the person does not linger beside a
  // named town. Clearing passes undefined, which empties both.
  const choose = (next?: { value: string }) => {
    setPlace(next?.value);
    setRadius(undefined);
  };
  return (
    <Specimen title="a place, or around the person">
      <div className="grid w-full gap-6 md:grid-cols-2">
        <LocationSelect
          current={place}
          currentRadius={radius}
          options={options}
          placeholder="Ex: Lyon"
          onChange={choose}
          onGeolocate={setRadius}
        />
        <LocationSelect
          current={place}
          options={options}
          placeholder="Ex: Lyon"
          withGeolocation={false}
          onChange={choose}
        />
      </div>
    </Specimen>
  );
};

export default Places;
