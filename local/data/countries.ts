const ROWS = [
  'Philippines +63',
  'Australia +61',
  'Canada +1',
  'Hong Kong +852',
  'Italy +39',
  'Japan +81',
  'Qatar +974',
  'Saudi Arabia +966',
  'Singapore +65',
  'United Arab Emirates +971',
  'United Kingdom +44',
  'United States +1',
];

export const countries = ROWS.map((row, index) => {
  const [, name = '', field_dial_code = ''] = /^(.+) (\+\d+)$/.exec(row)!;
  return { tid: String(2301 + index), name, field_dial_code };
});

export const countryName = (id: unknown) => countries.find(({ tid }) => tid === String(id))?.name;
