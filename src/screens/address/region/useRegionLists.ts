import { useEffect } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { Region } from '@/types/address';
import type { ApiFailure } from '@/types/api';
import type { Level, RegionPicks } from './regionPicks';

interface RegionList {
  rows: Region[] | null;
  isLoading: boolean;
  error: ApiFailure | null;
  load: () => void;
}

/** Each level's list, loaded whenever the pick above it changes. */
export function useRegionLists({ country, province, city }: RegionPicks): Record<Level, RegionList> {
  const { authStore, profileStore } = useStores();
  const { countries, regions } = profileStore;
  const market = authStore.country || 'Indonesia';

  const loadCountries = useListOf(market, countries.getCountryData);
  const loadProvinces = useListOf(country?.id, (_id) => regions.getProvinsiAddData({ _id }));
  const loadCities = useListOf(province?.id, (provinceId) => regions.getCitiesData({ provinceId }));
  const loadDistricts = useListOf(city?.id, (_id) => regions.getDistrictData({ _id }));

  return {
    country: {
      rows: countries.getCountryResponse,
      isLoading: countries.getCountryLoading,
      error: countries.getCountryError,
      load: loadCountries,
    },
    province: {
      rows: regions.getProvinsiAddResponse,
      isLoading: regions.getProvinsiAddLoading,
      error: regions.getProvinsiAddError,
      load: loadProvinces,
    },
    city: {
      rows: regions.getCitiesResponse,
      isLoading: regions.getCitiesLoading,
      error: regions.getCitiesError,
      load: loadCities,
    },
    district: {
      rows: regions.getDistrictResponse,
      isLoading: regions.getDistrictLoading,
      error: regions.getDistrictError,
      load: loadDistricts,
    },
  };
}

function useListOf(parent: string | undefined, fetchList: (parent: string) => unknown) {
  const load = useStableCallback(fetchList);
  useEffect(() => {
    if (parent) load(parent);
  }, [parent, load]);
  return () => parent && fetchList(parent);
}
