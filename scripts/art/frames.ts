/**
 * Moving pictures. A group may start with `<animate>` (opacity) and `<animateTransform>` elements,
 * as SVG defines them, with `from`, `to`, `begin` and `dur` in seconds. They run once and come to
 * rest, and so does the GIF. A moving group has no transform of its own.
 */
const MOVES = /<g((?:\s[\w-]+="[^"]*")*)>\s*((?:<animate(?:Transform)?\s[^>]*\/>\s*)+)/g;

export const moves = (svg: string) => svg.includes('<animate');

const attribute = (text: string, name: string) => new RegExp(`\\s${name}="([^"]*)"`).exec(text)?.[1] ?? '';

/** Fast at first, a little too far, then home. */
function settle(t: number): number {
  const rest = 1 - t;
  return 1 - rest ** 3 + 0.9 * t ** 2 * rest;
}

export function frameAt(svg: string, second: number): string {
  return svg.replace(MOVES, (_, own: string, list: string) => {
    const transforms: string[] = [];
    let opacity = '';
    for (const [move] of list.matchAll(/<animate[^>]*\/>/g)) {
      const progress = (second - parseFloat(attribute(move, 'begin') || '0')) / parseFloat(attribute(move, 'dur'));
      const t = Math.min(1, Math.max(0, progress));
      const from = attribute(move, 'from').split(/[ ,]+/).map(Number);
      const to = attribute(move, 'to').split(/[ ,]+/).map(Number);
      const at = (ease: number) => from.map((start, i) => +(start + (to[i]! - start) * ease).toFixed(3)).join(' ');
      if (attribute(move, 'attributeName') === 'opacity') opacity = ` opacity="${at(t)}"`;
      else transforms.push(`${attribute(move, 'type')}(${at(settle(t))})`);
    }
    return `<g${own}${transforms.length ? ` transform="${transforms.join(' ')}"` : ''}${opacity}>`;
  });
}

export function lengthOf(svg: string): number {
  const ends = [...svg.matchAll(/<animate[^>]*\/>/g)].map(
    ([move]) => parseFloat(attribute(move, 'begin') || '0') + parseFloat(attribute(move, 'dur')),
  );
  return Math.max(...ends);
}
