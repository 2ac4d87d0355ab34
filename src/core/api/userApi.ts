/*
 * Builds the requests for the signed-in user's profile, courses, orders and certificates, plus the
 * contact form. Reading and writing the profile use different shapes: getProfile answers with
 * UserProfile, while updateProfile takes ProfileUpdate, where null is allowed, interests are ids
 * and education entries have other date names. A caller must therefore convert what it read and
 * send the whole of it back.
 */
import { http } from '#/core/http/http';
import type { Certificate } from '#/core/records/Certificate';
import type { Order } from '#/core/records/Order';
import type { ProductCard } from '#/core/records/ProductCard';
import type { EducationEntry, ProfileUser, UserProfile } from '#/core/records/UserProfile';

interface ListQuery {
  page: number;
  limit: number;
  sort?: string;
  direction?: string;
}

interface OwnProductsQuery extends ListQuery {
  /** "all", "organization" or the key of a filter. */
  type: string;
  search?: string;
  category_id?: number;
}

interface OwnProducts {
  products: ProductCard[];
  /** Those of all the user's courses. */
  categories?: { id: number; name: string }[];
}

interface OrdersQuery extends ListQuery {
  order_number?: string;
}

/**
 * Keeps optional fields optional and adds null to the value: { city?: string } becomes { city?:
 * string | null }, so leaving a field out and emptying it stay two different things.
 */
export type WithNulls<Fields> = { [Name in keyof Fields]: Fields[Name] | null };

/** An entry of the education list as the server stores it. */
export interface WrittenEducation
  extends WithNulls<Omit<EducationEntry, 'start_date' | 'end_date'>> {
  /**
   * start and end take the place of start_date and end_date, which Omit removes from the entry as
   * it is read.
   */
  start?: string | null;
  end?: string | null;
  /** 1 while the studies go on. */
  continue: 0 | 1;
}

/**
 * Omit stops these from being written in an object literal, but TypeScript doesn't report them
 * when they arrive through a spread of the fetched profile.
 */
type OnlyRead = 'is_mobile_confirm' | 'is_email_confirm' | 'balance';

/** The whole profile: a field that is left out is lost, and null empties it. */
export interface ProfileUpdate
  extends WithNulls<Omit<ProfileUser, OnlyRead | 'interests' | 'education'>> {
  /** Ids. */
  interests?: number[];
  education?: WrittenEducation[];
}

interface ContactMessage {
  email: string;
  mobile: string;
  name: string;
  subject: string;
  text: string;
  recaptcha_token: string;
}

/** The signed-in user's account. */
export const userApi = {
  getProfile: (additional?: boolean) =>
    http.get<{ data: UserProfile }>({ url: 'v1/user/profile', params: { additional } }),
  updateProfile: (data: ProfileUpdate) => http.patch({ url: 'v1/user/profile', data }),
  // The first of two steps; verify then sends the code, and accepts a mobile number only.
  requestVerify: (data: { type: 'mobile' | 'email'; value: string }) =>
    http.post({ url: 'v1/user/profile/confirmation/request', data }),
  verify: (data: { type: 'mobile'; code: string; mobile: string }) =>
    http.post({ url: 'v1/user/profile/confirmation/verify', data }),
  updatePassword: (data: {
    old_password: string;
    password: string;
    password_confirmation: string;
  }) => http.patch({ url: 'v1/user/profile/password/update', data }),

  getProducts: (params: OwnProductsQuery) =>
    http.get<{ data: OwnProducts }>({ url: 'v1/user/profile/products', params }),
  getWishlist: () => http.get<{ data: ProductCard[] }>({ url: 'v1/user/profile/favorite' }),
  /** Tells which of the downloaded courses the user may no longer open. */
  getInvalidSavedProducts: (product_ids: number[]) =>
    http.post<{ invalid_product_ids?: number[] }>({
      url: 'v1/access/products',
      data: { product_ids },
      isChange: false,
    }),
  getProductComments: () => http.get({ url: 'v1/user/profile/products/comments' }),

  getOrdersV2: (params: OrdersQuery) =>
    http.get<{ data: { orders?: Order[] } }>({ url: 'v2/order/user/history', params }),
  getOrders: () => http.get({ url: 'v1/order/user/history' }),

  certificates: (params: ListQuery) =>
    http.get<{ data: Certificate[] }>({ url: 'v1/user/profile/certificates', params }),
  productsWithPendingCertificate: (params: ListQuery) =>
    http.get<{ data: { products?: ProductCard[] } }>({
      url: 'v1/user/profile/products/nocertificate',
      params,
    }),

  contactUs: (data: ContactMessage) => http.post({ url: 'v1/contact/us', data }),
  // Given params replace the default as a whole: passing { page: 2 } drops with_cities, so repeat
  // it where the cities are needed.
  getProvinces: (params: object = { with_cities: true }) =>
    http.get({ url: 'v1/provinces', params }),
};
