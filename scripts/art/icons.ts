/** Writes a drawn vector icon as a component of react-native-svg. */
const TAGS: Record<string, string> = { g: 'G', path: 'Path', circle: 'Circle', ellipse: 'Ellipse', rect: 'Rect' }

export function iconModule(name: string, svg: string): string {
  const [, attributes, body] = /<svg([^>]*)>([\s\S]*)<\/svg>/.exec(svg) ?? []
  if (attributes === undefined || body === undefined) throw new Error(`${name}: not an SVG`)
  const used = new Set<string>()
  const size = (side: string) => Number(new RegExp(`\\s${side}="([\\d.]+)"`).exec(attributes)?.[1])
  const box = /viewBox="([^"]+)"/.exec(attributes)?.[1] ?? `0 0 ${size('width')} ${size('height')}`
  let depth = 2
  const lines = [...body.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)].map(([, closing, tag, own, selfClosing]) => {
    const component = TAGS[tag!]
    if (!component) throw new Error(`${name}: no <${tag}> in a vector icon`)
    used.add(component)
    if (closing) depth--
    const line = `${'  '.repeat(depth)}<${closing}${component}${own!.replace(/\s+/g, ' ').replace(/-([a-z])(?=[\w-]*=)/g, (_, c: string) => c.toUpperCase())}${selfClosing && ' /'}>`
    if (!closing && !selfClosing) depth++
    return line
  })
  return `// Written by scripts/art.ts from art/icons/${name}.svg: change the drawing there.
import { ${[...used].sort().join(', ')} } from 'react-native-svg'

import { drawnIcon } from './drawnIcon'

export const ${name} = drawnIcon(
  { width: ${size('width')}, height: ${size('height')}, viewBox: '${box}' },
  <>
${lines.join('\n')}
  </>,
)
`
}
