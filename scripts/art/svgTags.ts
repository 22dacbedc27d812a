/**
 * Lets a script draw the app's vector icons without a phone or a browser: for it, the drawing
 * library's components are the plain SVG elements. Import this before anything that draws.
 */
import Module from 'node:module';
import { createElement } from 'react';

type Resolve = (request: string, ...rest: unknown[]) => string;
const loader = Module as unknown as { _resolveFilename: Resolve };
const resolve = loader._resolveFilename;
loader._resolveFilename = (request, ...rest) =>
  request === 'react-native-svg' ? __filename : resolve.call(Module, request, ...rest);

type Styles = { transform?: { rotate: string }[] } | Styles[] | undefined;

const turn = (style: Styles): string | undefined =>
  Array.isArray(style)
    ? style.map(turn).find(Boolean)
    : style?.transform?.[0] && `rotate(${style.transform[0].rotate})`;

export function Svg({ style, testID: _, ...rest }: { style?: Styles; testID?: string }) {
  const transform = turn(style);
  return createElement('svg', {
    xmlns: 'http://www.w3.org/2000/svg',
    ...rest,
    style: transform ? { transform } : undefined,
  });
}

export const G = 'g';
export const Path = 'path';
export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const Rect = 'rect';
export const Line = 'line';
export const Polyline = 'polyline';
export const Polygon = 'polygon';
