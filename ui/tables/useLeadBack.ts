import { useEffect, useEffectEvent } from "react";
import type { DataTablePaging } from "./DataTableFooter";

type Paging = Pick<DataTablePaging, "onPageChange" | "pageIndex" | "pageSize" | "totalCount">;

/** To the last page from one beyond it: rows were removed, or the address names a page that never was. */
export const useLeadBack = (paging: Paging | undefined, isEmpty: boolean): void => {
  const lastPage = paging ? Math.ceil(paging.totalCount / paging.pageSize) - 1 : -1;
  const isBeyondEnd = isEmpty && lastPage >= 0;
  const leadBack = useEffectEvent(() => {
    if (paging && paging.pageIndex > lastPage) paging.onPageChange(lastPage, { replace: true });
  });
  useEffect(() => {
    if (isBeyondEnd) leadBack();
  }, [isBeyondEnd]);
};
