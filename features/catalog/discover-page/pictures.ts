export { default as BucketWithThingsImage } from "./pictures/bucket-with-things.svg?no-inline";
export { default as CandleImage } from "./pictures/candle.svg?no-inline";
export { default as CategoriesPreviewImage1 } from "./pictures/categories-preview-1.svg?no-inline";
export { default as CategoriesPreviewImage2 } from "./pictures/categories-preview-2.svg?no-inline";
export { default as ClapperboardImage } from "./pictures/clapperboard.svg?no-inline";
export { default as EarthGlobeImage } from "./pictures/earth-globe.svg?no-inline";
export { default as PaintRollerImage } from "./pictures/paint-roller.svg?no-inline";
