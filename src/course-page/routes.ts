/*
 * Declares the course page's route, whose screen is imported on demand.
 */
import type { Routes } from '#/core/navigation/RouteTable';

export const coursePageRoutes = {
  ProductInfo: { load: () => import('./ProductInfoScreen'), needs: ['productId'] },
} satisfies Routes;
