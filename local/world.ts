/**
 * How a server begins. `everyday` holds the sample data, `empty` no content at all, `crowded` a thousand of everything
 * that comes in lists.
 */
export type Start = 'everyday' | 'empty' | 'crowded';

/** What one running server remembers. Nothing is shared between two of them. */
export interface World {
  readonly start: Start;
  /** What would reach a person by mail or SMS, such as a one-time code. The console shows it. */
  readonly say: (line: string) => void;
}

/**
 * Declares something that the server remembers while it runs: `const likes = kept(() => new Set())`, then `likes(world)`
 * wherever it is needed. It is made on first use.
 */
export const kept = <Value>(create: (world: World) => Value) => {
  const values = new WeakMap<World, Value>();
  return (world: World): Value => {
    if (!values.has(world)) values.set(world, create(world));
    return values.get(world)!;
  };
};

/** The sample items that a list begins with, as the start of this server wants them. */
export const stock = <Item>(world: World, items: Item[], copy: (item: Item, number: number) => Item): Item[] => {
  if (world.start === 'empty') return [];
  if (world.start === 'everyday') return items.map((item) => structuredClone(item));
  return Array.from({ length: 1000 }, (_, index) => {
    const item = structuredClone(items[index % items.length]!);
    return index < items.length ? item : copy(item, index + 1);
  });
};
