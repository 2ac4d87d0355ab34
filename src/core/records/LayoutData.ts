/*
 * Carries the cart's lines beside a list of campaigns; either may be absent.
 */
import type { CartProduct } from './CartProduct';

export interface LayoutData {
  cart?: CartProduct[];
  sorv_festival?: { is_active?: boolean; fab_first_title?: string }[];
}
