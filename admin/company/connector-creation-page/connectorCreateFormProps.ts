export interface ConnectorCreateFormProps {
  companyId: string;
  onCancel: () => void;
  /** Hears the new connector's id. */
  onSuccess: (connectorId: string) => void;
  className?: string;
}
