/*
 * Puts the picture components through their states: loaded, loading, failed, and with nothing to
 * show. Plain addresses go to Avatar and FallbackImage, while ProgressivePicture and
 * SelectionCover take whole records made by picture. There is no state, so what changes on screen
 * comes from the components themselves.
 */
import { Avatar } from "../../ui/pictures/Avatar";
import { FallbackImage } from "../../ui/pictures/FallbackImage";
import { ProgressivePicture } from "../../ui/pictures/ProgressivePicture";
import { SelectionCover } from "../../ui/pictures/SelectionCover";
import { Specimen } from "../Specimen";

const face = "/api/pictures/avatars/user-1.svg";
const logo = "/api/pictures/logos/lumen.svg";

/**
 * Wraps an address in the shape of a picture record, always 400 by 300 whatever the address holds.
 * The const assertions keep the type names as literals instead of widening them to string. Every
 * record gets the id "1", so the id cannot serve as a React key, and the list of three below uses
 * the index.
 */
const picture = (url: string, hash: string | null) => ({
  __typename: "Picture" as const,
  id: "1",
  hash,
  width: 400,
  height: 300,
  file: { __typename: "File" as const, id: "1", url },
});
/**
 * Shared by the records that have a placeholder, so the loading and the loaded specimen differ
 * only in their address.
 */
const hash = "LEHV6nWB2yk8pyo0adR*.7kCMdnj";

/**
 * "data:," is a valid address with no content, so it yields no picture and the frame stays in its
 * state before loading. The addresses ending in none.svg stand for the failed case, once with
 * initials to fall back on and once with another picture.
 */
const PictureFrames = () => (
  <>
    <Specimen title="Avatar: sizes, initials, failed address, shapes">
      <Avatar size="small" firstName="Camille" lastName="Rousseau" />
      <Avatar size="medium" firstName="Camille" lastName="Rousseau" />
      <Avatar firstName="Camille" lastName="Rousseau" />
      <Avatar size="small" imgUrl={face} />
      <Avatar size="medium" imgUrl={face} variant="rounded_md" />
      <Avatar imgUrl={face} variant="circle" />
      <Avatar imgUrl="/api/pictures/none.svg" firstName="élise" lastName="meyer" />
    </Specimen>
    <Specimen title="Avatar: editable">
      <Avatar size="medium" imgUrl={face} editable />
      <Avatar firstName="Camille" lastName="Rousseau" editable />
    </Specimen>
    <Specimen title="ProgressivePicture: still loading, without a hash, loaded">
      {[picture("data:,", hash), picture("data:,", ""), picture(logo, hash)].map((record, i) => (
        <ProgressivePicture
          key={i}
          picture={record}
          alt="Specimen"
          className="rounded-lg object-cover"
          dimension={{ width: "w-40", height: "h-30" }}
        />
      ))}
    </Specimen>
    <Specimen title="FallbackImage: loaded, contained, thumbnail only, failed, nothing">
      <FallbackImage src={face} className="h-30 w-40 rounded-lg" />
      <FallbackImage src={logo} fit="contain" fitPosition="left" className="h-30 w-40 rounded-lg" />
      <FallbackImage thumbnailSrc={face} className="h-30 w-40 rounded-lg" />
      <FallbackImage src="/api/pictures/none.svg" fallbackSrc={logo} className="h-30 w-40" />
      <FallbackImage className="h-30 w-40 rounded-lg" />
    </Specimen>
    <Specimen title="SelectionCover: with its back button on phones, loading">
      <SelectionCover cover={picture(face, hash)} prevPage="/home" className="w-full" />
      <SelectionCover cover={null} loading />
    </Specimen>
  </>
);

export default PictureFrames;
