/*
 * Lets a signed-in account keep its courses in folders. A folder holds only product ids, with the
 * latest added first, and the ids become course cards when a folder is opened. Every handler
 * starts from the account's own list, so a folder of someone else is not found. Changes are made
 * directly on that list and its folders, which are the stored state.
 */
import type { Account } from '../accounts';
import { type CallTable, existing, refused, signedIn } from '../call';
import { findProducts } from '../data/products';
import { findById } from '../findById';
import { createFolder, foldersOf } from '../folders';
import { pageOf } from '../paging';
import { toOwnCard } from './ownCourses';

const folderOf = (account: Account, id?: string) =>
  existing(findById(foldersOf(account), id), 'پوشه');

/**
 * Gives a new list without the product. The path holds text, so it is made a number before
 * comparing.
 */
const others = (products: number[], id = '') => products.filter((one) => one !== Number(id));

export const folderCalls: CallTable = {
  'GET v1/user/folders': signedIn(({ account }) => ({
    data: foldersOf(account).map(({ id, title, products }) => ({
      id,
      title,
      size: products.length,
    })),
  })),

  'GET v1/user/folders/product/:productId': signedIn(({ params, account }) => ({
    data: foldersOf(account).map(({ id, title, products }) => ({
      id,
      title,
      has: products.includes(Number(params.productId)),
    })),
  })),

  'GET v1/user/folders/:id/products': signedIn(({ params, query, account }) => {
    // The ids are paged before the courses are looked up, so cards are built only for the page
    // that was asked for.
    const { items, pagination } = pageOf(folderOf(account, params.id).products, query);
    const products = findProducts(items).map((one) => toOwnCard(one, account));
    return { data: { products }, pagination };
  }),

  'POST v1/user/folders/store': signedIn(({ query, account }) => {
    const { title = '' } = query;
    // Titles must match exactly to count as taken, and a missing title is treated as an empty one.
    if (foldersOf(account).some((folder) => folder.title === title)) {
      return refused('پوشه‌ای با این عنوان دارید.');
    }
    return { id: createFolder(account, title).id, message: 'پوشه ایجاد شد.' };
  }),

  'DELETE v1/user/folders/:id/delete': signedIn(({ params, account }) => {
    const list = foldersOf(account);
    // Removal goes by identity: folderOf must return the very object held in the list. With a
    // copy, indexOf would give -1 and splice would remove the last folder instead.
    list.splice(list.indexOf(folderOf(account, params.id)), 1);
    return { message: 'پوشه حذف شد.' };
  }),

  'PUT v1/user/folders/:id/product/:productId': signedIn(({ params, account }) => {
    const folder = folderOf(account, params.id);
    // The product is taken out before it is put in front, so it never stands twice. Adding 7 to
    // [5, 7, 9] gives [7, 5, 9].
    folder.products = [Number(params.productId), ...others(folder.products, params.productId)];
    return { message: 'آموزش به پوشه اضافه شد.' };
  }),

  'DELETE v1/user/folders/:id/product/:productId': signedIn(({ params, account }) => {
    const folder = folderOf(account, params.id);
    // A product that is not in the folder leaves its contents unchanged, and the call still
    // succeeds.
    folder.products = others(folder.products, params.productId);
    return { message: 'آموزش از پوشه حذف شد.' };
  }),

  'PUT v1/user/folders/:id/update': signedIn(({ params, body, account }) => {
    folderOf(account, params.id).title = String(body.title);
    return { message: 'عنوان پوشه تغییر کرد.' };
  }),
};
