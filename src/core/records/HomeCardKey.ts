/** The server's names of its product lists; all but the last are sections of Home too. */
export type HomeCardKey =
  | 'mostRateProductMonetary'
  | 'mostRateProductFree'
  | 'mostRateProductMonetaryLanguage'
  | 'mostRateProductMonetaryEngineering'
  | 'mostRateProductMonetaryProgramming'
  | 'mostRateProductMonetaryAi'
  | 'newProductMonetary'
  | 'newProductFree'
  | 'userRecommendedProducts'
  | 'userFavoriteProducts'
  | 'userRecentViewProduct'
  | 'waitForPublishProduct'
  | 'webinarProducts'
  | 'recommendedProducts';
