import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { GlobalTextInput } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { defaultCountryCode } from '@/utils/phone';
import { RegionPicker } from './RegionPicker';
import type { ProfileFormState } from './useProfileForm';

export const ResidenceFields = observer(
  ({ form: { profile, values, change } }: { form: ProfileFormState }) => {
    const { regions } = useStores().profileStore;
    // The account's own country, whichever market the app is showing.
    const livesInVietnam = profile.locale === 'vi';
    const provinceId = values.province?._id;
    const [citiesOf, setCitiesOf] = useState<string>();

    useEffect(() => {
      void regions.getProvinceData(defaultCountryCode[livesInVietnam ? 'vn' : 'id'].country_id);
    }, [regions, livesInVietnam]);

    useEffect(() => {
      if (!provinceId) return;
      void regions
        .getCitiesData({ provinceId })
        .then(({ status }) => status === 'fulfilled' && setCitiesOf(provinceId));
    }, [regions, provinceId]);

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
          value={values.province}
          onChange={(province) => province._id !== provinceId && change({ province, city: null })}
        />
        <RegionPicker
          label={t('KABUPATEN')}
          title={t('SELECT_KABUPATEN')}
          data={citiesOf === provinceId ? regions.getCitiesResponse : null}
          value={values.city}
          isLocked={!values.province}
          onChange={(city) => change({ city })}
        />
      </>
    );
  },
);
