/*
 * Edits the shown groups as JSON text in a dialog. The text is a draft that lives here: it begins
 * as the formatted groups and reaches the container only when saving succeeds. Opening, closing or
 * a change of the groups starts the draft anew.
 */
import { useState } from "react";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { Dialog } from "../../../ui/overlays/Dialog";
import type { OrderGroup } from "../orders-data/groupOrders";
import { DevPlaygroundHelp } from "./DevPlaygroundHelp";

interface DevPlaygroundEditorDialogProps {
  groupedOrders: readonly OrderGroup[];
  isOpen: boolean;
  onClose: () => void;
  onSave: (groupedOrders: OrderGroup[]) => void;
}

const toText = (groups: unknown) => JSON.stringify(groups, null, 2);

/**
 * Gives the parsed list, or undefined after telling the developer what was wrong. Only the outer
 * array is checked; what it holds is passed on as written. "{}" parses but is no list, while "[{"
 * doesn't parse and is logged too.
 */
const readGroups = (text: string): OrderGroup[] | undefined => {
  try {
    const value: unknown = JSON.parse(text);
    if (Array.isArray(value)) return value;
    window.alert("La donnée doit être un tableau.");
  } catch (error) {
    console.error(error);
    window.alert("Erreur lors du parsing du JSON.");
  }
  return undefined;
};

export const DevPlaygroundEditorDialog = ({
  groupedOrders,
  isOpen,
  onClose,
  onSave,
}: DevPlaygroundEditorDialogProps) => {
  const shown = toText(groupedOrders);
  const [text, setText] = useState(shown);
  // Joins the open state and the text, so that one comparison notices a change of either. Typing
  // changes neither and so keeps the draft.
  const source = `${isOpen} ${shown}`;
  const [seen, setSeen] = useState(source);
  if (seen !== source) {
    setSeen(source);
    setText(shown);
  }

  const save = () => {
    const groups = readGroups(text);
    // The dialog stays open with the text as typed, ready to be corrected. An empty list is truthy
    // and gets past this line.
    if (!groups) return;
    setText(toText(groups));
    onSave(groups);
    onClose();
  };

  return (
    <Dialog
      opened={isOpen}
      onOpenChange={(open) => !open && onClose()}
      title="Playground"
      description="Modifiez le JSON pour simuler tous les cas de test de la feature orders-v2."
      className="w-full max-w-full"
    >
      <div className="flex flex-col gap-4">
        <Alert color="primary">
          Ce JSON représente l’ensemble des commandes groupées affichées. Modifiez les champs qui
          simulent les valeurs de la base de données.
        </Alert>
        <DevPlaygroundHelp />
        <label htmlFor="playground-json" className="font-semibold">
          JSON à modifier :
        </label>
        <TextArea
          id="playground-json"
          value={text}
          onChange={(event) => setText(event.target.value)}
          spellCheck={false}
          className="h-64 font-mono text-caption"
        />
        <div className="flex justify-end gap-3">
          <Button
            variant="stroke"
            onClick={() => {
              // Drops the draft, so the next opening shows the groups in force.
              setText(shown);
              onClose();
            }}
          >
            Annuler
          </Button>
          <Button onClick={save}>Enregistrer</Button>
        </div>
      </div>
    </Dialog>
  );
};
