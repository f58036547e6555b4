export interface ConnectorUpdateFormProps<Credentials> {
  companyId: string;
  connectorId: string;
  /** What is stored and may be shown. */
  defaultValues: Credentials;
  onClose: () => void;
  className?: string;
}
