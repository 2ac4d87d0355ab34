import { http } from '#/core/http/http';
import type { ProductCard } from '#/core/records/ProductCard';

/** A phrase that people search for. */
interface Keyword {
  title?: string;
}

/** Each phrase once, and none that is missing. */
export const titlesOf = (keywords: Keyword[] = []): string[] => [
  ...new Set(keywords.flatMap(({ title }) => title || [])),
];

/** What the platform proposes before and while someone writes a search. */
export const searchApi = {
  searchPopular: () => http.get<{ data: { populars?: Keyword[] } }>({ url: 'v1/utils/popular' }),
  suggestKeyword: (params: { term: string }) =>
    http.get<{ data: { keywords?: Keyword[] } }>({ url: 'v1/utils/suggest/keywords', params }),
  suggestSearch: (params: { term: string; count: number; page: number }) =>
    http.get<{ data: { results?: ProductCard[] } }>({ url: 'v1/utils/search', params }),
};
