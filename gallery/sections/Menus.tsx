/*
 * Shows menus, a popover, file downloads, an actions menu and toasts, with a button or trigger to
 * open or fire each. Menus has no state of its own: the overlays are given no open flag from here.
 * Toasts take a different path from the rest, since handlers call the imported toast object
 * directly and the single Toaster at the end of the page is not linked to them by any prop. The
 * sample files and menu entries are constants outside the component, so they are the same objects
 * on each render.
 */
import { toast } from "../../core/notices/toasts";
import { Button } from "../../ui/controls/Button";
import { IconButton } from "../../ui/controls/IconButton";
import { KitIcon } from "../../ui/icons/KitIcon";
import { ActionsMenu } from "../../ui/overlays/ActionsMenu";
import { DownloadFilesDropdown } from "../../ui/overlays/DownloadFilesDropdown";
import { DownloadSingleFileButton } from "../../ui/overlays/DownloadSingleFileButton";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
} from "../../ui/overlays/DropdownMenu";
import { DropdownMenuEntry, MenuIconTile } from "../../ui/overlays/DropdownMenuEntry";
import { Popover, PopoverContent, PopoverTitle, PopoverTrigger } from "../../ui/overlays/Popover";
import { Toaster } from "../../ui/overlays/Toaster";
import { ButtonImage, folder, LockImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";
import { Specimen } from "../Specimen";

/**
 * The dropdown gets the whole array and the single-file button gets the first entry. That entry is
 * read with a non-null assertion, so the array must never be emptied. The second name is long on
 * purpose of layout: it tests how a menu copes with text wider than itself.
 */
const files = [
  { id: "1", originalName: "Invoice.pdf", url: "/placeholder.svg" },
  {
    id: "2",
    originalName: "A certificate with a name that is far too long for any menu.pdf",
    url: "javascript:alert(1)",
  },
];

/**
 * The keys serve as both the visible labels and the React keys, so they must stay unique, which an
 * object guarantees. Object.entries keeps the order written here for such text keys, so the menu
 * reads from "My orders" down to "Log out".
 */
const entries = { "My orders": folder, "My account": LockImage, "Log out": ButtonImage };

/**
 * The "Stays open" item calls preventDefault on its select event, which is what sets it apart from
 * its neighbours. The info toast is sent with the fixed id "export", so pressing that button again
 * sends the same id and not a new one. The error text, by contrast, goes without an id.
 */
const Menus = () => (
  <>
    <Specimen title="menus">
      <DropdownMenu>
        <DropdownMenuTrigger render={<Button iconRight="chevronBottom" />}>
          Actions
        </DropdownMenuTrigger>
        <DropdownMenuContent className="min-w-48">
          <DropdownMenuItem>
            <KitIcon name="EditOutline" /> Edit
          </DropdownMenuItem>
          <DropdownMenuItem inset onSelect={(event) => event.preventDefault()}>
            Stays open
          </DropdownMenuItem>
          <DropdownMenuItem inset disabled>
            Not today
          </DropdownMenuItem>
          <DropdownMenuSeparator />
          <DropdownMenuItem className="text-error">
            <KitIcon name="TrashOutline" /> Delete
          </DropdownMenuItem>
        </DropdownMenuContent>
      </DropdownMenu>
      <DropdownMenu>
        <DropdownMenuTrigger render={<Button variant="stroke" />}>User menu</DropdownMenuTrigger>
        <DropdownMenuContent align="end" className="min-w-80">
          {Object.entries(entries).map(([label, picture]) => (
            <DropdownMenuEntry key={label}>
              <MenuIconTile src={picture} />
              {label}
            </DropdownMenuEntry>
          ))}
        </DropdownMenuContent>
      </DropdownMenu>
      <DownloadFilesDropdown files={files} label="2 files" />
      <DownloadSingleFileButton file={files[0]!} label="1 file" />
    </Specimen>
    <Specimen title="popover">
      <Popover>
        <PopoverTrigger render={<Button variant="stroke" color="neutral" />}>
          How it works
        </PopoverTrigger>
        <PopoverContent arrow className="w-72">
          <PopoverTitle className="heading-4 mb-1">Your balance</PopoverTitle>
          <Text>What is left of your allowances, in euros.</Text>
        </PopoverContent>
      </Popover>
    </Specimen>
    <Specimen title="what can be done with one thing">
      <ActionsMenu
        trigger={<IconButton icon="EllipsisHorizontalOutline" label="More" />}
        items={[
          { label: "Edit", icon: "EditOutline", onSelect: () => toast.info("Edit") },
          {
            label: "Accept",
            icon: "CheckOutline",
            positive: true,
            // The action only raises a toast naming itself, which is enough to see that the choice
            // arrived. The positive flag belongs to the entry, not to the handler.
            onSelect: () => toast.info("Accept"),
          },
          {
            label: "Delete",
            icon: "TrashOutline",
            destructive: true,
            // Nothing is removed here: the destructive flag marks the entry, and choosing it
            // reports the label like the two entries above.
            onSelect: () => toast.info("Delete"),
          },
        ]}
      />
    </Specimen>
    <Specimen title="toasts">
      <Button color="neutral" onClick={() => toast.success("Your favourites are saved")}>
        success
      </Button>
      <Button
        color="neutral"
        onClick={() =>
          toast.error("We couldn’t reach the server. Check your connection, then try again.")
        }
      >
        error
      </Button>
      <Button
        color="neutral"
        onClick={() =>
          toast.info(
            <>
              Your export is <strong>on its way</strong>
            </>,
            { id: "export" },
          )
        }
      >
        info, once
      </Button>
      <Button color="neutral" variant="ghost" onClick={toast.dismissAll}>
        dismiss all
      </Button>
    </Specimen>
    <Toaster />
  </>
);

export default Menus;
