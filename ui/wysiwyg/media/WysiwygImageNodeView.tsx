/*
 * Draws an image node in a ResizableBox with a single handle at the bottom right. The width comes
 * from the node's attributes, and the end of a drag writes the new width and height back through
 * updateAttributes.
 */
import { NodeViewWrapper, type ReactNodeViewProps } from "@tiptap/react";
import { ResizableBox } from "./ResizableBox";

/** A picture in the editor. */
export const WysiwygImageNodeView = ({
  node,
  editor,
  selected,
  updateAttributes,
}: ReactNodeViewProps) => {
  // The height isn't read here, since the box is sized by its width alone.
  const { src, alt, width } = node.attrs as {
    src: string | null;
    alt: string | null;
    width: number;
  };

  return (
    <NodeViewWrapper>
      <ResizableBox
        width={width}
        min={{ width: 40, height: 40 }}
        directions={["bottom-right"]}
        editable={editor.isEditable}
        selected={selected}
        onResize={updateAttributes}
        className="image-component"
        handleClassName={() => "image-resizer"}
      >
        <img src={src ?? undefined} alt={alt ?? ""} draggable={false} />
      </ResizableBox>
    </NodeViewWrapper>
  );
};
