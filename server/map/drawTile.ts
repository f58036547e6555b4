import { clipLine, clipShape, type Box } from "./clip";
import { labelsAt, type Label } from "./labels";
import { tileSize, type Point } from "./project";
import { shapes } from "./shapes";

const style = `
.land{fill:#f7f7f3}.town{fill:#ebeae6}.wood{fill:#e3eedd}.water{fill:#cfe2ee}
.river{stroke:#cfe2ee}.border{stroke:#c4c2d2;stroke-dasharray:5 3}.casing{stroke:#e2dfd8}.road{stroke:#fff}
path{fill:none;stroke-linejoin:round;stroke-linecap:round}
text{font-family:system-ui,sans-serif;text-anchor:middle;paint-order:stroke;stroke:#f7f7f3;stroke-width:3px;stroke-linejoin:round}
.name-town{fill:#4f5368;font-weight:500}.name-region,.name-country{fill:#9296ab;letter-spacing:.12em;font-weight:600}
`.replaceAll("\n", "");

const round = (value: number) => Math.round(value * 10) / 10;

const drawLabel = ({ text, x, y, kind, size }: Label) =>
  `<text class="name-${kind}" x="${round(x)}" y="${round(y + size / 3)}" font-size="${size}">${text}</text>`;

/** One square of the map as an SVG picture: it stays sharp on every screen. */
export const drawTile = (zoom: number, column: number, row: number): string => {
  const count = 2 ** zoom;
  const margin = 8 / tileSize;
  const box: Box = {
    left: (column - margin) / count,
    top: (row - margin) / count,
    right: (column + 1 + margin) / count,
    bottom: (row + 1 + margin) / count,
  };
  /** In whole pixels' distance: finer steps cost the browser time and show nothing. */
  const path = (points: readonly Point[]) => {
    const steps: string[] = [];
    let [lastX, lastY] = [Infinity, Infinity];
    for (const [i, [worldX, worldY]] of points.entries()) {
      const x = round((worldX * count - column) * tileSize);
      const y = round((worldY * count - row) * tileSize);
      const isNear = Math.abs(x - lastX) + Math.abs(y - lastY) < 1.5;
      if (isNear && i < points.length - 1) continue;
      steps.push(`${x} ${y}`);
      [lastX, lastY] = [x, y];
    }
    return steps.length > 1 ? `M${steps.join("L")}` : "";
  };
  const fill = (kind: string, areas: readonly (readonly Point[])[]) => {
    const d = areas
      .map((area) => path(clipShape(area, box)))
      // Two steps enclose nothing.
      .filter((drawn) => drawn.split("L").length > 2)
      .join("");
    return d && `<path class="${kind}" d="${d}"/>`;
  };
  const stroke = (kind: string, lines: readonly (readonly Point[])[], width: number) => {
    const d = lines.flatMap((line) => clipLine(line, box).map(path)).join("");
    return d && `<path class="${kind}" stroke-width="${round(width)}" d="${d}"/>`;
  };

  const roadWidth = Math.min(7, Math.max(1, (zoom - 4) * 0.6));
  const names = labelsAt(zoom)
    .map((label) => ({ ...label, x: label.x - column * tileSize, y: label.y - row * tileSize }))
    .filter(
      ({ x, y, width }) =>
        x + width / 2 > -8 && x - width / 2 < tileSize + 8 && y > -24 && y < tileSize + 24,
    );

  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${tileSize}" height="${tileSize}" viewBox="0 0 ${tileSize} ${tileSize}">`,
    `<style>${style}</style><rect class="water" width="100%" height="100%"/>`,
    fill("land", shapes.land),
    zoom > 5 && fill("town", shapes.towns),
    zoom > 5 && fill("wood", shapes.woods),
    stroke("border", shapes.borders, 1),
    stroke("river", shapes.rivers, Math.min(14, Math.max(1, 1.7 ** (zoom - 7.5)))),
    fill("water", shapes.lakes),
    zoom > 5 && stroke("casing", shapes.roads, roadWidth + 1.5),
    zoom > 5 && stroke("road", shapes.roads, roadWidth),
    ...names.map(drawLabel),
    "</svg>",
  ]
    .filter(Boolean)
    .join("");
};
