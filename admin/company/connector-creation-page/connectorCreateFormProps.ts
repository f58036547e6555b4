export interface ConnectorCreateFormProps {
  companyId: string;
  onClose: () => void;
  /** Hears the new connector's id. */
  onSuccess: (connectorId: string) => void;
  className?: string;
}
