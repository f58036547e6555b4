/*
 * Shows the two ways of folding content, with one long sample that is worth folding and one line
 * that is not.
 */
import { FoldableBox } from "../../ui/collapsibles/FoldableBox";
import { SeeMoreCollapsible } from "../../ui/collapsibles/SeeMoreCollapsible";
import { Text } from "../../ui/text/Text";
import { Specimen } from "../Specimen";

/**
 * Holds a link as well as text, so that folded content also contains something that can take the
 * focus. It is rendered three times on the page and has no id, so the copies don't clash.
 */
const Long = () => (
  <div>
    <Text>
      Everything that is <a href="#sport">reimbursed</a>, as long as you keep the receipt:
    </Text>
    <ul>
      {["Gym", "Swimming", "Dancing", "Climbing", "Tennis"].map((sport) => (
        <li key={sport}>{sport}</li>
      ))}
    </ul>
  </div>
);

/**
 * The button props are given only to the long sample. The second box differs by its icon side and
 * by starting unfolded.
 */
const Collapsibles = () => (
  <>
    <Specimen title="see more">
      <div className="w-full max-w-md">
        <SeeMoreCollapsible buttonProps={{ color: "neutral", size: "small", fluid: true }}>
          <Long />
        </SeeMoreCollapsible>
      </div>
      <div className="w-full max-w-md">
        <SeeMoreCollapsible>Short enough: no button.</SeeMoreCollapsible>
      </div>
    </Specimen>
    <Specimen title="foldable boxes">
      <FoldableBox Title="Which sports are covered?">
        <Long />
      </FoldableBox>
      <FoldableBox Title="Already open, icon on the left" iconPlacement="left" defaultUnfolded>
        <Long />
      </FoldableBox>
    </Specimen>
  </>
);

export default Collapsibles;
