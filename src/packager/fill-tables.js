/*
 * Fills the tables of texts, then prints what is still untranslated.
 */
import { fillTables, untranslated } from './texts.js'

fillTables()
for (const text of untranslated()) console.log(text)
