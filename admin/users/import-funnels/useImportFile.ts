import { useRef, useState } from "react";
import { isOldWorkbook } from "../import-reading/isOldWorkbook";
import { useImportFileReader } from "../import-reading/useImportFileReader";
import type { ImportFileStepValues } from "./importFileStepSchema";

/** The file of the step, counted as soon as it is chosen. */
export const useImportFile = (held: ImportFileStepValues) => {
  const { getInputHeadersFromFile } = useImportFileReader();
  const [values, setValues] = useState(held);
  const [isReading, setIsReading] = useState(false);
  /** What is being read now: the end of an earlier reading says nothing any more. */
  const reading = useRef<Promise<ImportFileStepValues>>(undefined);

  const read = async (file: File): Promise<ImportFileStepValues> => {
    try {
      if (await isOldWorkbook(file)) return { file, rowsNumber: 0, refusal: "oldWorkbook" };
      const { rowsNumber, hasLinesAbove } = await getInputHeadersFromFile(file);
      return hasLinesAbove ? { file, rowsNumber: 0, refusal: "linesAbove" } : { file, rowsNumber };
    } catch {
      return { file, rowsNumber: 0 };
    }
  };
  const choose = (file: File) => {
    const count = read(file);
    reading.current = count;
    setValues({ file, rowsNumber: null });
    setIsReading(true);
    void count.then((counted) => {
      if (reading.current !== count) return;
      setValues(counted);
      setIsReading(false);
    });
  };
  const clear = () => {
    reading.current = undefined;
    setIsReading(false);
    setValues({ file: null, rowsNumber: 0 });
  };
  /** The values once they are known. */
  const settled = async () => (await reading.current) ?? values;

  return { values, isReading, choose, clear, settled };
};
