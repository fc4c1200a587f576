// What a required picture is in a test: a resource number, as on a phone.
module.exports = 1;
