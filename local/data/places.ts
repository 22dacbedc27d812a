/** A small part of the Philippines: regions with provinces, municipalities and barangays. */
export const places: Record<string, { name: string; provinces: Record<string, Record<string, string[]>> }> = {
  NCR: {
    name: 'National Capital Region',
    provinces: {
      'Metro Manila': {
        Manila: ['Ermita', 'Malate', 'Sampaloc', 'Tondo'],
        'Quezon City': ['Bagumbayan', 'Cubao', 'Diliman', 'Loyola Heights'],
        Makati: ['Bel-Air', 'Poblacion', 'San Lorenzo'],
      },
    },
  },
  'REGION-IV-A': {
    name: 'CALABARZON',
    provinces: {
      Batangas: { 'Batangas City': ['Alangilan', 'Kumintang Ibaba'], Lipa: ['Marawoy', 'Sabang'] },
      Laguna: { Calamba: ['Canlubang', 'Real'], 'Santa Rosa': ['Balibago', 'Tagapo'] },
    },
  },
  'REGION-VII': {
    name: 'Central Visayas',
    provinces: {
      Cebu: { 'Cebu City': ['Guadalupe', 'Lahug', 'Mabolo'], Mandaue: ['Banilad', 'Tipolo'] },
      Bohol: { Tagbilaran: ['Cogon', 'Dao'], Panglao: ['Danao', 'Tawala'] },
    },
  },
};
