/*
 * Shows the small elements that inform without asking for much: tags, progress bars, donuts, rings
 * and tooltips. The constants at the top feed the loops for tags and tooltip sides, while the
 * charts are written out one by one because their values are the cases to compare. Nothing here
 * holds state.
 */
import { DonutChart } from "../../ui/charts/DonutChart";
import { Button } from "../../ui/controls/Button";
import { ProgressBar } from "../../ui/controls/ProgressBar";
import { RadialProgress } from "../../ui/controls/RadialProgress";
import { Tag, type TagColor } from "../../ui/controls/Tag";
import { Tooltip } from "../../ui/controls/Tooltip";
import { KitIcon } from "../../ui/icons/KitIcon";
import { Specimen } from "../Specimen";

/**
 * Each colour is drawn once per variant, so the six colours and two variants give twelve plain
 * tags, besides those with an icon.
 */
const colors: TagColor[] = ["primary", "neutral", "black", "success", "warning", "danger"];
const variants = ["ghost", "plain"] as const;
/**
 * Each side is used both as the tooltip's placement and as the label of its button, so the two can
 * be compared at a glance.
 */
const sides = ["top", "right", "bottom", "left"] as const;

/**
 * The progress values include 140, past a full bar, 0, and no value at all for work of unknown
 * length. The second donut has arcs of 60 and 25, which leaves 15 percent of the ring uncovered.
 * The rings take both ends, 0 and 100, and one value between. In the first tooltips the tags
 * inside label are meant to appear as typed, whereas labelDangerouslySetInnerHTML takes its string
 * as markup, so it should only be given markup that the code itself controls.
 */
const Indicators = () => (
  <>
    {variants.map((variant) => (
      <Specimen key={variant} title={`tags, ${variant}`}>
        {colors.map((color) => (
          <Tag key={color} color={color} variant={variant}>
            {color}
          </Tag>
        ))}
        <Tag variant={variant} iconLeft="TicketOutline">
          Voucher
        </Tag>
        <Tag variant={variant} iconRight="CrossOutline" onClick={() => undefined}>
          Sport
        </Tag>
      </Specimen>
    ))}
    <Specimen title="progress: default, thick, disabled, advanced, going on">
      <ProgressBar value={40} label="Profile" className="w-full" />
      <ProgressBar value={140} variant="thick" />
      <ProgressBar value={60} variant="thick" isDisabled />
      <ProgressBar value={30} variant="advanced" className="w-full" />
      <ProgressBar value={0} variant="advanced" className="w-full" />
      <ProgressBar label="Import" className="w-full" />
      <div className="flex w-full flex-col gap-3 rounded-xl bg-neutral-darkest p-6">
        <ProgressBar value={60} variant="thick" color="inverse" />
        <ProgressBar value={60} variant="advanced" color="inverse" />
      </div>
    </Specimen>
    <Specimen title="donuts: one arc, several, disabled, none">
      <DonutChart size={60} values={[{ percent: 40 }]} />
      <DonutChart
        size={60}
        values={[
          { percent: 60, color: "#8F99B7" },
          { percent: 25, color: "#7B61FF" },
        ]}
      />
      <DonutChart size={60} values={[{ percent: 70 }]} isDisabled />
      <DonutChart size={60} values={[{ percent: 0 }]} />
    </Specimen>
    <Specimen title="rings">
      {[0, 35, 100].map((value) => (
        <RadialProgress key={value} value={value} />
      ))}
    </Specimen>
    <Specimen title="tooltips">
      {sides.map((placement) => (
        <Tooltip
          key={placement}
          placement={placement}
          title="Remaining"
          label="What you can still spend this year, <b>as text</b>."
        >
          <Button variant="stroke" color="neutral">
            {placement}
          </Button>
        </Tooltip>
      ))}
      <Tooltip label="Only your administrator can do this" placement="top">
        <Button disabled>On a disabled button</Button>
      </Tooltip>
      <Tooltip label="Amounts include taxes" placement="top">
        <KitIcon name="InfoCircleOutline" size={24} />
      </Tooltip>
      <Tooltip
        labelDangerouslySetInnerHTML="<p>Paid by <strong>your company</strong></p>"
        placement="top"
      >
        <Button variant="stroke">With markup</Button>
      </Tooltip>
    </Specimen>
  </>
);

export default Indicators;
