/** The keys of each private page that is open. One may lie over another, and they share the page storage. */
const visits: (readonly string[])[] = [];

/** Those of the keys that no open page needs. */
export const unusedKeys = (keys: readonly string[]) => {
  const used = visits.flat();
  return keys.filter((key) => !used.includes(key));
};

/** Gives the function that ends the visit. */
export const startVisit = (keys: readonly string[]) => {
  visits.push(keys);
  return () => {
    visits.splice(visits.indexOf(keys), 1);
  };
};
