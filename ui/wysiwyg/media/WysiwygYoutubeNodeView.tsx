/*
 * Draws a video node as a player in a ResizableBox that can be pulled from all sides and corners.
 * The node's attributes give the size and the stored address, from which playerAddress makes the
 * one for the iframe. The end of a drag writes width and height back to the node.
 */
import { NodeViewWrapper, type ReactNodeViewProps } from "@tiptap/react";
import { cn } from "../../cn";
import { directions } from "./directions";
import { ResizableBox } from "./ResizableBox";
import { playerAddress } from "./youtubeAddress";

/** A video in the editor. */
export const WysiwygYoutubeNodeView = ({
  node,
  editor,
  selected,
  updateAttributes,
}: ReactNodeViewProps) => {
  // The box gets only the width; the height acts through the aspect ratio. At 640 by 360, a box
  // dragged to 320 is therefore 180 high before anything is written back.
  const { src, width, height } = node.attrs as {
    src: string | null;
    width: number;
    height: number;
  };
  // Without an address no iframe is drawn, but the box remains and can still be selected and
  // resized.
  const address = playerAddress(src);

  return (
    <NodeViewWrapper data-youtube-video="">
      <ResizableBox
        width={width}
        min={{ width: 160, height: 90 }}
        directions={directions}
        editable={editor.isEditable}
        selected={selected}
        onResize={updateAttributes}
        handleClassName={(direction) =>
          cn("custom-handle", `custom-handle-${direction}`, direction === "top" && "cursor")
        }
      >
        <div className="iframe-wrapper" style={{ aspectRatio: `${width} / ${height}` }}>
          {address && (
            <iframe
              src={address}
              title="YouTube video"
              loading="lazy"
              allow="accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture"
              allowFullScreen
            />
          )}
        </div>
      </ResizableBox>
    </NodeViewWrapper>
  );
};
