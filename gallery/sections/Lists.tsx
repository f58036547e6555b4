/*
 * Demonstrates the list components on made-up people, from a list that grows while it is scrolled
 * to one of 5,000 rows. The people function supplies the data, and Row and Card draw it, so the
 * specimens differ in the list component and not in the content. GrowingList, Sorting and LongList
 * each keep their own state, which lets Lists itself stay stateless. A change in one of them
 * leaves the others untouched.
 */
import { useState } from "react";
import { Button } from "../../ui/controls/Button";
import { EmptyState } from "../../ui/feedback/EmptyState";
import { QueryError } from "../../ui/feedback/QueryError";
import { HorizontalList } from "../../ui/lists/HorizontalList";
import { InfiniteGrid } from "../../ui/lists/InfiniteGrid";
import { InfiniteList } from "../../ui/lists/InfiniteList";
import { moveListItem } from "../../ui/lists/moveListItem";
import { SortableList } from "../../ui/lists/SortableList";
import { Text } from "../../ui/text/Text";
import { TextHighlighter } from "../../ui/text/TextHighlighter";
import { Specimen } from "../Specimen";

interface Person {
  id: string;
  name: string;
}

/**
 * Only five names, which people repeats; a name therefore does not identify a person, the id does.
 */
const names = ["Camille Arnaud", "Léo Baptiste", "Inès Carpentier", "Noé Delmas", "Zoé Étienne"];
/**
 * Ids count from "1" and names wrap round: the seventh person has i = 6, and 6 % 5 = 1 gives "Léo
 * Baptiste" with id "7". A longer call begins with the same people as a shorter one, so a growing
 * list keeps its earlier ids. The fallback to an empty name satisfies the type checker, as the
 * remainder always falls inside the array.
 */
const people = (count: number): Person[] =>
  Array.from({ length: count }, (_, i) => ({
    id: String(i + 1),
    name: names[i % names.length] ?? "",
  }));

/**
 * The round badge takes the first character of the name, so "Inès Carpentier" shows I.
 */
const Row = ({ id, name }: Person) => (
  <a
    href={`#${id}`}
    className="flex items-center gap-3 rounded-lg border border-neutral-lighter bg-white px-4 py-3 shadow-sm"
  >
    <span className="grid size-10 place-items-center rounded-full bg-primary-lightest font-semibold text-primary-dark">
      {name[0]}
    </span>
    <div>
      <Text semibold>{name}</Text>
      <Text type="caption" className="text-neutral-medium">
        Employee no. {id}
      </Text>
    </div>
  </a>
);
const RowSkeleton = () => <div className="h-[68px] rounded-lg bg-neutral-lighter" />;
const Card = ({ name }: Person) => (
  <a
    href="#card"
    className="grid h-32 w-full min-w-48 place-items-center rounded-xl bg-primary-lightest font-semibold text-primary-dark"
  >
    {name}
  </a>
);

/** Loads a page more each time its end comes near, as a screen does. */
const GrowingList = () => {
  // Starts at 0, so the first page comes through load as well, once the list asks for it. The
  // total then goes 10, 20, 30, 40, and at 40 the handler becomes undefined, which ends the
  // loading.
  const [count, setCount] = useState(0);
  const [loading, setLoading] = useState(false);
  // Turns loading on at once and off when the timer fires, so the placeholder rows have 600 ms in
  // which to show.
  const load = () => {
    setLoading(true);
    setTimeout(() => {
      // Uses the count of the render that created this load, so two calls from the same render
      // would both arrive at the same total instead of adding 20.
      setCount(count + 10);
      setLoading(false);
    }, 600);
  };
  return (
    <div id="growing" className="h-96 w-full overflow-y-auto rounded-xl bg-neutral-lightest p-3">
      <InfiniteList
        aria-label="Growing list"
        items={people(count)}
        renderItem={Row}
        loading={loading}
        loadingCount={3}
        renderItemSkeleton={RowSkeleton}
        onEndReached={count < 40 ? load : undefined}
      />
    </div>
  );
};

const Sorting = () => {
  // The order lives here: onMove stores the array that moveListItem returns. Rows are keyed by id,
  // so a person keeps their identity when moved, while the printed number follows the position.
  const [items, setItems] = useState(people(5));
  return (
    <SortableList
      label="Contacts"
      items={items}
      keyOf={({ id }) => id}
      onMove={(_, from, to) => setItems(moveListItem(items, from, to))}
      className="w-full divide-y divide-neutral-lighter"
      renderItem={({ name }, index, handle) => (
        <div className="flex items-center gap-3 py-1">
          {handle}
          <Text>
            {index + 1}. {name}
          </Text>
        </div>
      )}
    />
  );
};

/**
 * Built once at module level, so LongList passes the same array on each render rather than making
 * 5,000 objects again.
 */
const thousands = people(5000);

const LongList = () => {
  // Goes from false to true only. The long list is not mounted until the button is pressed, so it
  // costs the page nothing before that.
  const [isShown, setIsShown] = useState(false);
  return isShown ? (
    <div id="thousands" className="h-96 w-full overflow-y-auto p-3">
      <InfiniteList aria-label="Long list" items={thousands} renderItem={Row} />
    </div>
  ) : (
    <Button onClick={() => setIsShown(true)}>Show them</Button>
  );
};

export default function Lists() {
  return (
    <>
      <Specimen title="Loads more as it is scrolled">
        <GrowingList />
      </Specimen>
      <Specimen title="Grid, with the places of a page that loads">
        <InfiniteGrid
          aria-label="Cards"
          className="w-full"
          items={people(4)}
          renderItem={Card}
          loading
          loadingCount={2}
          renderItemSkeleton={() => <div className="h-32 rounded-xl bg-neutral-lighter" />}
        />
      </Specimen>
      <Specimen title="Sideways">
        <HorizontalList
          aria-label="Row of cards"
          className="w-full"
          items={people(12)}
          renderItem={Card}
          header={<Card id="0" name="All" />}
        />
      </Specimen>
      <Specimen title="Put in order">
        <Sorting />
      </Specimen>
      <Specimen title="Marked words">
        <Text>
          <TextHighlighter
            text="Cinéma Pathé, places de cinéma"
            words={["cine"]}
            normalise={(text) => text.normalize("NFD").replaceAll(/\p{M}/gu, "")}
          />
        </Text>
      </Specimen>
      <Specimen title="Empty">
        <EmptyState size="small" />
      </Specimen>
      <Specimen title="Failed">
        <QueryError size="small" onRetry={() => {}} />
      </Specimen>
      <Specimen title="5,000 rows">
        <LongList />
      </Specimen>
    </>
  );
}
