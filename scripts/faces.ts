const WEIGHTS = {
  Black: 900,
  Bold: 700,
  ExtraBold: 800,
  ExtraLight: 200,
  Regular: 400,
  Light: 300,
  Medium: 500,
  SemiBold: 600,
  Thin: 100,
};

/** The type faces by the names that styles use, with their files: part of the phone's app, fetched by a browser. */
export const faces = Object.entries(WEIGHTS).flatMap(([name, weight]) =>
  ['', 'Italic'].map((slant) => {
    const source = `${weight}${name}${slant && '_Italic'}`;
    return {
      face: slant && name === 'Regular' ? 'Jost-Italic' : `Jost-${name}${slant}`,
      file: `node_modules/@expo-google-fonts/jost/${source}/Jost_${source}.ttf`,
      weight,
    };
  }),
);
