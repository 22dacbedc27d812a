/*
 * Keeps the picked country and opens the sheet for picking another, where the current one is
 * marked by its name.
 */
import { useState } from 'react';

import { OtherMetaDataType } from '@/foundation/constants/OtherMetaDataType';
import type { CountryRecord } from '@/foundation/data/CountryRecord';
import { PHILIPPINES } from '@/foundation/data/PHILIPPINES';
import { AppDialog } from '@/navigation/AppDialog';
import { useMetaData } from '@/store/metaData/useMetaData';

/** The country of a mobile number: the default one until the person picks another. */
export const useCountry = () => {
  const { countries, countryDefault } = useMetaData([OtherMetaDataType.COUNTRIES_DATA]);
  const [picked, setPicked] = useState<CountryRecord>();
  // Fields of the loaded default override the built-in record, which stands alone while there is
  // none. The default is not copied into state, so one that loads later still takes effect until a
  // pick.
  const country = picked ?? { ...PHILIPPINES, ...countryDefault };

  const pickCountry = () => {
    const data = countries.map((one) => ({ ...one, selected: one.name === country.name }));
    AppDialog.showBottomSheet('SelectCountry', { data, contentType: 'phoneCode', canCancel: true, onDone: setPicked });
  };

  return { country, pickCountry };
};
