/*
 * Shows a carousel of twelve numbered link cards with its previous and next arrows, which sit
 * inside the carousel next to the content.
 */
import { Carousel } from "../../ui/carousel/Carousel";
import { CarouselNext, CarouselPrevious } from "../../ui/carousel/CarouselArrows";
import { CarouselContent } from "../../ui/carousel/CarouselContent";
import { CarouselItem } from "../../ui/carousel/CarouselItem";
import { Specimen } from "../Specimen";

/**
 * Twelve slides with a basis of 12rem ask for 144rem before the gaps, more than a usual screen, so
 * there is something to scroll. The index can be the key because the list never changes.
 */
export default function Carousels() {
  return (
    <Specimen title="Cards">
      <Carousel
        aria-label="Articles"
        className="w-full"
        opts={{ slidesToScroll: "auto", containScroll: "trimSnaps" }}
      >
        <CarouselContent className="gap-4">
          {Array.from({ length: 12 }, (_, i) => (
            <CarouselItem key={i} className="basis-48 lg:basis-60">
              <a
                href="#article"
                className="grid h-40 place-items-center rounded-xl bg-primary-lightest font-semibold text-primary-dark shadow-sm"
              >
                Article {i + 1}
              </a>
            </CarouselItem>
          ))}
        </CarouselContent>
        <CarouselPrevious />
        <CarouselNext />
      </Carousel>
    </Specimen>
  );
}
