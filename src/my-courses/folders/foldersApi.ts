import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { ProductCard } from '#/core/records/ProductCard';

export interface Folder {
  id: number;
  title?: string;
  /** How many courses are in it. */
  size?: number;
  /** Whether the course that was asked for is in it. */
  has?: boolean;
}

export const foldersApi = {
  getFolders: () => http.get<{ data: Folder[] }>({ url: 'v1/user/folders' }),
  getFoldersProduct: (productId: number) =>
    http.get<{ data: Folder[] }>({ url: path`v1/user/folders/product/${productId}` }),
  getProduct: (folderId: number, page: number, limit: number) =>
    http.get<{ data: { products: ProductCard[] } }>({
      url: path`v1/user/folders/${folderId}/products`,
      params: { page, limit },
    }),
  createFolder: (title: string) =>
    http.post<{ id: number }>({ url: 'v1/user/folders/store', params: { title } }),
  removeFolder: (folderId: number) => http.del({ url: path`v1/user/folders/${folderId}/delete` }),
  editFolder: (folderId: number, title: string) =>
    http.put({ url: path`v1/user/folders/${folderId}/update`, data: { id: folderId, title } }),
  /** A course that is in the folder already may be put there again. */
  setProductToFolder: (folderId: number, productId: number) =>
    http.put({
      url: path`v1/user/folders/${folderId}/product/${productId}`,
      data: { id: folderId, product_id: productId },
    }),
  removeProductFromFolder: (folderId: number, productId: number) =>
    http.del({ url: path`v1/user/folders/${folderId}/product/${productId}` }),
};
