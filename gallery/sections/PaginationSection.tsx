import { Pagination } from 'design-system';
import { useState } from 'react';
import { Specimens } from '../Specimens';

export function PaginationSection() {
  const [page, setPage] = useState(5);
  const shared = {
    currentPage: page,
    onPageChange: setPage,
    prevBtnText: 'قبلی',
    nextBtnText: 'بعدی',
  };

  return (
    <Specimens title="Pagination" isColumn>
      <Pagination {...shared} totalPages={20} maxVisiblePages={5} />
      <Pagination {...shared} totalPages={20} showLabel={false} />
      <Pagination {...shared} totalPages={6} showLabel={false} size="lg" />
    </Specimens>
  );
}
