/*
 * Shows the logos, words laid over a picture, and a captioned sheet of the exports of the pictures
 * module. The sheet is built from the module's namespace, so an export added there appears without
 * a change here.
 */
import { CompanyLogo } from "../../ui/pictures/CompanyLogo";
import * as pictures from "../../ui/pictures/pictures";
import { ProductLogo } from "../../ui/pictures/ProductLogo";
import { WordsOnPicture } from "../../ui/pictures/WordsOnPicture";
import { Specimen } from "../Specimen";

/**
 * Each export is used directly as an image source, so the pictures module must export nothing but
 * addresses. Namespace keys come in alphabetical order, not in the order of declaration.
 */
const Pictures = () => (
  <>
    <Specimen title="Logo">
      <ProductLogo className="h-6" />
      <ProductLogo className="h-20" />
      <div className="rounded-lg bg-[#212A85] p-4">
        <ProductLogo className="h-10 text-white" />
      </div>
      <div className="h-12 w-60">
        <CompanyLogo fitPosition="left" />
      </div>
    </Specimen>
    <Specimen title="Words on a picture">
      <div className="relative h-44 w-80 overflow-hidden rounded-xl bg-white shadow-md">
        <WordsOnPicture className="heading-3">Readable on white too</WordsOnPicture>
      </div>
    </Specimen>
    <Specimen title="Pictures">
      {Object.entries(pictures).map(([name, address]) => (
        <figure key={name} className="w-36 text-center text-xs break-words">
          <img src={address} alt="" className="mx-auto h-24 w-full object-contain" />
          <figcaption>{name}</figcaption>
        </figure>
      ))}
    </Specimen>
  </>
);
export default Pictures;
