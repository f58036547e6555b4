import { createContext, useContext, useLayoutEffect } from "react";

export interface PhonePlace {
  title: string;
  backTo: string;
}

export const PhonePlaceContext = createContext<(place: PhonePlace | undefined) => void>(() => {});

/** A tab that is a place of its own on phones, whose header then names it and leads back from it. */
export const usePhonePlace = ({ title, backTo }: PhonePlace) => {
  const setPlace = useContext(PhonePlaceContext);
  useLayoutEffect(() => {
    setPlace({ title, backTo });
    return () => setPlace(undefined);
  }, [setPlace, title, backTo]);
};
