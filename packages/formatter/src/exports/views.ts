// What the view builders offer to the outside. Add one export line for each builder file.
export {}
