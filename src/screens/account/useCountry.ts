import { useState } from 'react';

import type { CountryRecord } from '@/foundation/data/CountryRecord';
import { PHILIPPINES } from '@/foundation/data/PHILIPPINES';
import { AppDialog } from '@/navigation/AppDialog';
import { useAppSelector } from '@/store/hooks';
import { AppSelector } from '@/store/selectors';

/** The country of a mobile number: the default one until the person picks another. */
export const useCountry = () => {
  const countries = useAppSelector(AppSelector.getCountries);
  const countryDefault = useAppSelector(AppSelector.getCountryDefault);
  const [picked, setPicked] = useState<CountryRecord>();
  const country = picked ?? countryDefault ?? PHILIPPINES;

  const pickCountry = () => {
    const data = countries.map((one) => ({ ...one, selected: one.name === country.name }));
    AppDialog.showBottomSheet('SelectCountry', { data, contentType: 'phoneCode', canCancel: true, onDone: setPicked });
  };

  return { country, pickCountry };
};
