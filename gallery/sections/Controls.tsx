/*
 * Gathers the small controls on one page: icon buttons, toggles, badges, pills, boxes, and a card
 * with an accordion. Most samples are fixed and only show a look. The favourite and the pinned
 * state live in this component, because those controls are given their state and report clicks
 * through onClick. The positions and the questions are kept in constants that the markup loops
 * over, so adding an entry there adds a sample.
 */
import { useState } from "react";
import { Accordion } from "../../ui/controls/Accordion";
import { Badge } from "../../ui/controls/Badge";
import { Box } from "../../ui/controls/Box";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { Card } from "../../ui/controls/Card";
import { CarouselArrowButton } from "../../ui/controls/CarouselArrowButton";
import { CountBadge } from "../../ui/controls/CountBadge";
import { Divider } from "../../ui/controls/Divider";
import { FavoriteToggle } from "../../ui/controls/FavoriteToggle";
import { IconButton } from "../../ui/controls/IconButton";
import { PillButton } from "../../ui/controls/PillButton";
import { PinnedButton } from "../../ui/controls/PinnedButton";
import { ToggleGroup } from "../../ui/controls/ToggleGroup";
import { Icon } from "../../ui/icons/Icon";
import { Text } from "../../ui/text/Text";
import { Specimen } from "../Specimen";

/**
 * as const keeps these as literals, which lets the map pass them to the badge's position without a
 * cast. Besides the four sides and the four corners there is one special place, cart.
 */
const positions = [
  "top",
  "right",
  "bottom",
  "left",
  "top-right",
  "top-left",
  "bottom-right",
  "bottom-left",
  "cart",
] as const;

/**
 * The keys are the accordion's item values, and the card starts with the one named "card" open.
 * Renaming that key without changing defaultValue leaves no question open at first. Each entry is
 * read by position, the question first and then the answer, and the questions appear in the order
 * written here.
 */
const questions = {
  card: ["How do I use my card?", "Choose an offer, then pay in the shop or online."],
  refund: ["When am I refunded?", "Within three working days after your request is accepted."],
  family: ["Can my family benefit?", "Yes: declare them on the page of your beneficiaries."],
};

/**
 * Values are picked at the edges: badges get 3 in each position, then 250, 0 and a word, and the
 * count badge gets 120, or a dot for 2. The first toggle group is given the value "25" and the
 * second none, with clearable set and one option disabled. Some icon-only samples have no handler,
 * so pressing them changes nothing here.
 */
const Controls = () => {
  // Drives the first favourite toggle alone; the one for lists is drawn active at all times.
  const [favorite, setFavorite] = useState(false);
  // Shown by the first pinned button and flipped by both. The second is drawn pinned whatever this
  // holds, so a click on it is seen on the first.
  const [pinned, setPinned] = useState(false);
  return (
    <>
      <Specimen title="icon buttons and links">
        <IconButton icon="CartOutline" label="Cart" />
        <IconButton icon="EyeOnOutline" label="See" variant="stroke" size="small" />
        <IconButton icon="CheckOutline" label="Accept" color="success" size="small" />
        <IconButton icon="CrossOutline" label="Refuse" color="danger" size="small" />
        <IconButton icon="TrashOutline" label="Remove" disabled />
        <ButtonLink to="/" iconRight="ArrowRightOutline">
          See the good deals
        </ButtonLink>
      </Specimen>
      <Specimen title="favourite, front page, carousel">
        <FavoriteToggle
          active={favorite}
          label="Favourite"
          onClick={() => setFavorite(!favorite)}
        />
        <FavoriteToggle active variant="ghost" label="Favourite, in a list" />
        <PinnedButton pinned={pinned} onClick={() => setPinned(!pinned)} />
        <PinnedButton pinned onClick={() => setPinned(!pinned)} />
        <CarouselArrowButton direction="left" />
        <CarouselArrowButton direction="right" />
      </Specimen>
      <Specimen title="badges">
        {positions.map((position) => (
          <Badge key={position} value={3} position={position} className="m-2">
            <Box type="rounded" bgColor="neutral-lighter" width={12} height={12}>
              <Icon name="gift" />
            </Box>
          </Badge>
        ))}
        <Badge value={250} />
        <Badge value={0} style="danger" />
        <Badge value="new" style="inverse" />
        <CountBadge count={120} title="120 notifications">
          <IconButton icon="NotificationOutline" label="Notifications" />
        </CountBadge>
        <CountBadge count={2} dot color="primary" title="2 filters" />
      </Specimen>
      <Specimen title="pills and boxes">
        <PillButton height={10} width={24}>
          Sport
        </PillButton>
        <PillButton height={10} width={24} selected>
          Culture
        </PillButton>
        <PillButton height={10} width={24} bgColor="white" shadowed asSpan>
          Travel
        </PillButton>
        <Box type="circle" bgColor="primary" opacity={20} width={12} height={12}>
          <Icon name="gift" />
        </Box>
        <Box type="rounded-2xl" borderSize={1} borderColor="neutral-light" width={12} height={12}>
          <Icon name="gift" />
        </Box>
      </Specimen>
      <Specimen title="toggles">
        <ToggleGroup
          aria-label="Rows"
          value="25"
          options={["10", "25", "50"].map((size) => ({ value: size, label: size }))}
        />
        <ToggleGroup
          aria-label="View"
          size="medium"
          clearable
          options={[
            { value: "list", label: "List" },
            { value: "map", label: "Map" },
            { value: "calendar", label: "Calendar", disabled: true },
          ]}
        />
      </Specimen>
      <Card>
        <Text type="heading-4">A card</Text>
        <Text>It holds one thing, and what can be done with it.</Text>
        <Divider top={4} bottom={4} />
        <Accordion type="single" collapsible defaultValue="card">
          {Object.entries(questions).map(([name, [question, answer]]) => (
            <Accordion.Item key={name} value={name}>
              <Accordion.Header>
                <Accordion.Trigger className="w-full justify-between">{question}</Accordion.Trigger>
              </Accordion.Header>
              <Accordion.Content>
                <Text className="pt-2 text-neutral-dark">{answer}</Text>
              </Accordion.Content>
            </Accordion.Item>
          ))}
        </Accordion>
      </Card>
    </>
  );
};

export default Controls;
