import { catalogService } from '@/services/catalog';
import { publicApiService } from '@/services/publicApi';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { BeautyTagGroup } from '@/types/beauty';
import type { CatalogTag, ConcernGroup } from '@/types/category';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

const FILTER_TAGS: ListQuery = {
  skip: 0,
  // Asks for all of them.
  limit: 0,
  sort: 'created_at',
  filter: { level_name: { $in: ['Skin/Hair Type', 'Concern'] }, is_filter: true },
  fields: '_id name level_name',
};

const SEARCH_CONCERNS: ListQuery = {
  fields: '_id name,icon',
  filter: { is_show_in_search: true, level_name: 'Concern' },
  limit: 5,
};

// Skin and hair tags share their levels; only the Indonesian name tells them apart.
const isAboutHair = ({ name }: CatalogTag) => /rambut/i.test(name);

/** The skin types, hair types and concerns that lists are narrowed by. */
export class Tags {
  getConcernListLoading = false;
  getConcernListResponse: CatalogTag[] | null = null;
  getConcernListError: ApiFailure | null = null;

  getConcernTagsLoading = false;
  getConcernTagsResponse: BeautyTagGroup[] | null = null;
  getConcernTagsError: ApiFailure | null = null;

  isLoadingSkinConcern = false;
  skinConcern: CatalogTag[] | null = null;

  beautyProfileTags: CatalogTag[] | null = null;

  constructor() {
    makeTopic(this);
  }

  getConcernList(group: ConcernGroup, isVietnam: boolean) {
    return request(this, 'getConcernList', () => catalogService.getConcernList(group, isVietnam), {
      about: group,
      select: (tags) =>
        tags.filter((tag) => (isVietnam ? tag.name : isAboutHair(tag) === (group === 'hair_type'))),
    });
  }

  getConcernTagsData(codes: string[]) {
    return request(this, 'getConcernTags', () => publicApiService.getConcernTagsApi(codes), {
      about: codes,
      select: (groups) => groups.filter(({ code }) => code && codes.includes(code)),
    });
  }

  getSkinConcern(query = SEARCH_CONCERNS) {
    return request(this, { loading: 'isLoadingSkinConcern', response: 'skinConcern' }, () =>
      catalogService.getSkinConcern(query),
    );
  }

  fetchBeautyProfileTags(query = FILTER_TAGS) {
    return request(this, { response: 'beautyProfileTags' }, () => catalogService.getBeautyProfileTags(query));
  }
}
