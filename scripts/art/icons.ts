/*
 * Turns the text of an SVG drawing into the source of a TypeScript module. The outer tag supplies
 * the size and the viewBox, the tags inside are renamed to components, and prettier lays out the
 * result with the settings it finds for this script.
 */
import { format, resolveConfig } from 'prettier';

const TAGS: Record<string, string> = { g: 'G', path: 'Path', circle: 'Circle', ellipse: 'Ellipse', rect: 'Rect' };

/** Writes a drawn vector icon as a component of react-native-svg. */
export async function iconModule(name: string, svg: string): Promise<string> {
  const [, attributes, body] = /<svg([^>]*)>([\s\S]*)<\/svg>/.exec(svg) ?? [];
  if (attributes === undefined || body === undefined) throw new Error(`${name}: not an SVG`);
  const used = new Set<string>();
  const size = (side: string) => Number(new RegExp(`\\s${side}="([\\d.]+)"`).exec(attributes)?.[1]);
  // Without a viewBox the size gives one: width="24" and height="24" become "0 0 24 24".
  const box = /viewBox="([^"]+)"/.exec(attributes)?.[1] ?? `0 0 ${size('width')} ${size('height')}`;
  // Must run before the module text is put together, because the callback fills `used`, from which
  // the import line is built.
  const content = body.replace(/<(\/?)(\w+)([^>]*)>/g, (_, closing: string, tag: string, rest: string) => {
    const component = TAGS[tag];
    if (!component) throw new Error(`${name}: no <${tag}> in a vector icon`);
    used.add(component);
    // Attribute names lose their hyphens for JSX: stroke-width="2" becomes strokeWidth="2".
    return `<${closing}${component}${rest.replace(/-([a-z])(?=[\w-]*=)/g, (__, letter: string) => letter.toUpperCase())}>`;
  });
  const module = `// Written by scripts/art.ts from art/icons/${name}.svg: change the drawing there.
import { ${[...used].sort().join(', ')} } from 'react-native-svg'

import { drawnIcon } from './drawnIcon'

export const ${name} = drawnIcon(
  { width: ${size('width')}, height: ${size('height')}, viewBox: '${box}' },
  <>${content}</>,
)
`;
  return format(module, { ...(await resolveConfig(__filename)), parser: 'typescript' });
}
