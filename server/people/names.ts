const words = (text: string) => text.trim().split(/\s+/);

export const firstNames = words(`
  Camille Léa Manon Chloé Inès Emma Jade Louise Alice Zoé Sarah Nina Clara Élodie Aurélie Céline Sophie
  Hélène Margaux Anaïs Justine Pauline Amandine Noémie Fatou Aïcha Yasmine Leïla Salma Amina Mei Linh
  Priya Ananya Olga Katarzyna Giulia Lucía Beatriz Ingrid Lucas Hugo Louis Gabriel Arthur Jules Adam
  Raphaël Théo Nathan Maxime Antoine Nicolas Julien Sébastien Jérôme François Gaël Loïc Étienne Benoît
  Rémi Karim Mehdi Youssef Samir Mamadou Ousmane Ibrahima Kofi Wei Minh Arjun Rohan Piotr Mateusz Marco
  Diego João Björn Søren Dmitri Jean-Baptiste Marie-Ange Anne-Sophie Pierre-Yves`);

export const lastNames = words(`
  Martin Bernard Dubois Thomas Robert Richard Petit Durand Leroy Moreau Simon Laurent Lefebvre Michel
  Garcia David Bertrand Roux Vincent Fournier Morel Girard André Lefèvre Mercier Dupont Lambert Bonnet
  François Martinez Legrand Garnier Faure Rousseau Blanc Guérin Muller Henry Roussel Nicolas Perrin Morin
  Mathieu Clément Gauthier Dumont Lopez Fontaine Chevalier Robin Masson Sanchez Gérard Nguyen Boyer Denis
  Lemaire Duval Joly Gautier Roger Roche Roy Noël Meyer Lucas Meunier Jean Pérez Marchand Dufour Blanchard
  Le-Goff Kerviel Diallo Traoré Ndiaye Benali Haddad Mansouri Kowalski Nowak Rossi Ferreira Silva Okafor
  Chen Wang Tran Patel Sharma Lindström Sørensen Ivanov O'Connor D'Almeida`);

/** Names that lists, searches and exports must bear. */
export const unusualNames: [string, string][] = [
  ["Zoé 🌻", "Marchand"],
  ["ليلى", "الحداد"],
  ["נועה", "לוי"],
  ["美咲", "田中"],
  ["Дарья", "Соколова"],
  ["Li", "Wu"],
  ["Marie-Charlotte-Alexandrine", "de La Rochefoucauld-Montmorency de Saint-Exupéry-Beaumont"],
  ["Wolfgang Maximilian", "Freiherr von und zu Hohenschwangau-Neuschwanstein"],
  ["$t(errors:default) {{lastName}}", "Zeller"],
  ["=Somme(A1)", "Zola <b>Gras</b>"],
];
