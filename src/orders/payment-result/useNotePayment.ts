import { useEffect } from 'react';
import { useSWRConfig } from 'swr';
import { useCartActions } from '#/cart/CartContext';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { noteBoughtCourse } from '#/core/product/boughtCourses';
import type { Course } from '#/core/records/Course';
import type { Order } from '#/core/records/Order';
import { noteChange } from '#/core/requests/inquiries';
import { getOrderedCourseIds } from '../order/getOrderedCourseIds';
import type { Verdict } from './getPaymentVerdict';

/**
 * The bank was paid outside the app, where courses, cart and credit are still as before. On a slow
 * network the server's word on them comes late: nothing that was paid is for sale meanwhile.
 */
export function useNotePayment(verdict: Verdict, order?: Order | null) {
  const { userId } = useAuth();
  const { settle } = useCartActions();
  const { mutate } = useSWRConfig();
  useEffect(() => {
    if (verdict !== 'paid') return;
    noteChange();
    const paidIds = order ? getOrderedCourseIds(order) : [];
    for (const id of paidIds) {
      noteBoughtCourse(userId, id);
      mutate(courseApi.product(id).requestCache.key(), asBought, { revalidate: false });
    }
    settle(paidIds);
  }, [verdict]);
}

const asBought = (course?: ApiResponse<Course>) =>
  course?.user && { ...course, user: { ...course.user, is_buy: true } };
