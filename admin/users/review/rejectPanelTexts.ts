/** The texts of a form of rejection that stands in the page. */
export const rejectPanelTexts = (t: (key: string) => string) => ({
  label: t("fields.type.label"),
  placeholder: t("fields.type.placeholder"),
  note: t("fields.type.note"),
  required: t("fields.type.required"),
  comment: t("fields.content.placeholder"),
  cancel: t("actions.cancel"),
  submit: t("actions.submit"),
});
