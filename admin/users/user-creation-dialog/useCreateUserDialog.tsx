import { useState } from "react";
import { CreateUserDialog } from "./CreateUserDialog";

/** The dialog that adds a member, to draw once in a page, and the way to open it. */
export const useCreateUserDialog = (companyId: string) => {
  const [visible, setVisible] = useState(false);
  return {
    Dialog: <CreateUserDialog companyId={companyId} visible={visible} setVisible={setVisible} />,
    setVisible,
  };
};
