import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { GlobalTextInput } from '@/components';
import { t } from '@/i18n';
import { Regions } from '@/stores/profile/addresses/Regions';
import { defaultCountryCode } from '@/utils/phone';
import { RegionPicker } from './RegionPicker';
import type { ProfileFormState } from './useProfileForm';

export const ResidenceFields = observer(
  ({ form: { profile, values, change } }: { form: ProfileFormState }) => {
    // The form's own: an address form in another tab lists another province's cities.
    const [regions] = useState(() => new Regions());
    // The account's own country, whichever market the app is showing.
    const livesInVietnam = profile.locale === 'vi';
    const provinceId = values.province?._id;

    const loadProvinces = useCallback(() => {
      void regions.getProvinceData(defaultCountryCode[livesInVietnam ? 'vn' : 'id'].country_id);
    }, [regions, livesInVietnam]);
    useEffect(loadProvinces, [loadProvinces]);

    const loadCities = useCallback(() => {
      if (provinceId) void regions.getCitiesData({ provinceId });
    }, [regions, provinceId]);
    useEffect(loadCities, [loadCities]);

    return (
      <>
        <GlobalTextInput
          label={t('Negara')}
          editable={false}
          value={livesInVietnam ? 'Vietnam' : 'Indonesia'}
        />
        <RegionPicker
          label={t('PROVINSI')}
          title={t('SELECT_PROVINSI')}
          data={regions.getProvinceResponse}
          onRetry={regions.getProvinceError ? loadProvinces : undefined}
          value={values.province}
          onChange={(province) => province._id !== provinceId && change({ province, city: null })}
        />
        <RegionPicker
          label={t('KABUPATEN')}
          title={t('SELECT_KABUPATEN')}
          data={regions.getCitiesResponse}
          onRetry={regions.getCitiesError ? loadCities : undefined}
          value={values.city}
          isLocked={!values.province}
          onChange={(city) => change({ province: values.province, city })}
        />
      </>
    );
  },
);
