/*
 * Opens each kind of overlay from a row of buttons, and some overlays from inside another. A
 * single list of names says what is open: buttons add a name, overlays remove theirs when they
 * close, and the markup only reads the list. The two alerts get confirm actions that take time,
 * one that succeeds and one that fails.
 */
import { useState } from "react";
import { Button } from "../../ui/controls/Button";
import { AlertDialog } from "../../ui/overlays/AlertDialog";
import { BottomDrawer } from "../../ui/overlays/BottomDrawer";
import { Dialog } from "../../ui/overlays/Dialog";
import { Drawer } from "../../ui/overlays/Drawer";
import { OverlayTitle } from "../../ui/overlays/OverlayTitle";
import { Text } from "../../ui/text/Text";
import { Specimen } from "../Specimen";

/**
 * Each name gives a button, and also needs an overlay below that reads it, otherwise the button
 * opens nothing. The type derived from the list makes a misspelt name a compile error.
 */
const overlays = ["dialog", "long dialog", "alert", "failing alert", "drawer", "sheet"] as const;
type Name = (typeof overlays)[number];

const Paragraphs = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, i) => (
    <Text key={i} className="mb-3">
      Your allowance is shared between the offers you choose. What you don’t use this month stays
      available until the end of the year.
    </Text>
  ));

/**
 * Stands in for a request: resolves after the delay, with no value.
 */
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const Dialogs = () => {
  // A list and not a single name, because overlays stack. Asking a question from the dialog goes
  // from ["dialog"] to ["dialog", "alert"], and closing the alert leaves the dialog open.
  const [opened, setOpened] = useState<readonly Name[]>([]);
  const open = (name: Name) => setOpened((names) => [...names, name]);
  // Removes every copy of the name, so one close is enough even if it was added twice.
  const close = (name: Name) => setOpened((names) => names.filter((other) => other !== name));
  // The drawer can't use this, as it takes isOpen and onCloseModal instead.
  const state = (name: Name) => ({
    opened: opened.includes(name),
    // The argument is ignored: any call counts as a close, and opening goes through open alone.
    onOpenChange: () => close(name),
  });

  return (
    <>
      <Specimen title="dialogs and drawers">
        {overlays.map((name) => (
          <Button key={name} variant="stroke" onClick={() => open(name)}>
            {name}
          </Button>
        ))}
      </Specimen>

      <Dialog
        {...state("dialog")}
        title="Your allowance"
        description="What you can spend this month."
      >
        <Paragraphs count={1} />
        <Button fluid onClick={() => open("alert")}>
          Ask a question above
        </Button>
      </Dialog>
      <Dialog {...state("long dialog")} title="Terms of use">
        <Paragraphs count={20} />
        <Button fluid onClick={() => close("long dialog")}>
          I agree
        </Button>
      </Dialog>
      <AlertDialog
        {...state("alert")}
        title="Delete this article?"
        destructive
        confirmText="Delete"
        onConfirm={() => wait(1200)}
      >
        <Text>Your colleagues will no longer see it.</Text>
      </AlertDialog>
      <AlertDialog
        {...state("failing alert")}
        title="Send the request?"
        onConfirm={() => wait(400).then(() => Promise.reject(new Error("offline")))}
      >
        <Text>It will fail, and the question stays.</Text>
      </AlertDialog>
      <Drawer isOpen={opened.includes("drawer")} onCloseModal={() => close("drawer")}>
        <div className="p-6">
          <OverlayTitle className="mb-4 pr-10">Sports allowance</OverlayTitle>
          <Paragraphs count={2} />
          <Button onClick={() => open("dialog")}>Open a dialog</Button>
          <Paragraphs count={12} />
        </div>
      </Drawer>
      <BottomDrawer {...state("sheet")} title="Filters" description="Choose what you see">
        <Paragraphs count={3} />
        <Button fluid onClick={() => close("sheet")}>
          Show 42 offers
        </Button>
      </BottomDrawer>
    </>
  );
};

export default Dialogs;
