import { useState, type ComponentProps } from "react";
import { formAddress } from "./formAddress";
import { Loader } from "../../../ui/controls/Loader";
import { EmptyState } from "../../../ui/feedback/EmptyState";

interface FormFrameProps extends Pick<ComponentProps<"iframe">, "ref" | "loading"> {
  title: string;
  address: string | undefined;
  /** The attribute that holds the address, when the service's own script gives it to the frame. */
  addressAttribute?: "src" | "data-tally-src";
}

/**
 * An outside form that fills the rest of the page. It may run, be sent and open links beside it; it
 * may not lead this page elsewhere, download, or ask for the camera or the place.
 */
export const FormFrame = ({
  title,
  address,
  addressAttribute = "src",
  ...props
}: FormFrameProps) => {
  const [isLoaded, setIsLoaded] = useState(false);
  const checked = formAddress(address);
  if (!checked) return <EmptyState className="my-auto" />;
  return (
    <div className="relative flex flex-1">
      {!isLoaded && <Loader className="absolute inset-0 m-auto" />}
      <iframe
        title={title}
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
        referrerPolicy="strict-origin"
        className="absolute inset-0 size-full border-0"
        // A frame without an address has loaded nothing yet.
        onLoad={({ currentTarget }) => setIsLoaded(currentTarget.hasAttribute("src"))}
        {...{ [addressAttribute]: checked }}
        {...props}
      />
    </div>
  );
};
